/*
 * Lists the sections of a drug's detail, each pairing a heading with the way to its text. Most
 * read one text field of the record; the tagged ones join the names from a list into one line. The
 * array's order is the order on the page, and `textsOf` later leaves out sections without a text.
 * Field names must stay exactly as they are spelt: with `dru_screeninglang` written as
 * `drug_screeninglang`, the section would show the text of another one, and the compiler would
 * accept it.
 */
import { label, type Message } from '@/core/language/messages'
import type { DrugRecord, Names } from '../api'
import { inLine, section, type Section } from './description'

/**
 * What a tagged section can draw on: the filtered dictionary or one of the two lists of family and
 * genus. Null and undefined are allowed because the record may lack them; `tagged` then joins
 * nothing and the text is empty.
 */
type Tags = { titlelang?: Names }[] | null | undefined

/** Properties that are known by name only: all Mongolian names, or else the Chinese ones. */
const tagged = (tags: (drug: DrugRecord) => Tags, mn: Message, zh: string): Section<DrugRecord> =>
  ({ heading: label(mn, zh), text: (drug) => inLine((tags(drug) ?? []).map(({ titlelang }) => titlelang), ' '), plain: true })

/**
 * Takes the kind first and returns the function that `tagged` calls with the drug. With
 * 'sexualTaste' it keeps the dictionary entries of just that type, in their order, so one list
 * serves several sections. The comparison is strict, so an entry without a type matches no kind. A
 * record without a dictionary gives undefined.
 */
const ofType = (kind: string) => ({ data_dictionary }: DrugRecord) => data_dictionary?.filter(({ type }) => type === kind)

/** The sections of a drug's monograph in their order. Names that look alike are different sections. */
export const monograph: Section<DrugRecord>[] = [
  section('sourcelang', 'm.Base_source', '基源'),
  tagged(ofType('sexualTaste'), 'm.Sexual_flavor', '性味'),
  section('effectlang', 'm.effect', '功效'),
  section('fromnamelang', 'm.sources', '来源'),
  section('compatibilitylang', 'm.Compatible_application', '配伍应用'),
  tagged(ofType('concoctingMethod'), 'm.drug_paozhi', '炮制方法'),
  tagged(({ zhiwukename }) => zhiwukename, 'm.drug_dzwuke', '动植物科'),
  tagged(({ zhiwushuname }) => zhiwushuname, 'm.drug_dzwshu', '动植物属'),
  section('animal_plant_formlang', 'm.drug_dzqxit', '动植物形态'),
  section('animal_plant_resourceslang', 'm.drug_dzwzyfb', '动植物资源分布'),
  section('animal_plant_surroundingslang', 'm.drug_dzwsthj', '动植物生态环境'),
  section('animal_plant_feedinglang', 'm.drug_yydzwzpeiyang', '药用动植物的栽培饲养'),
  section('animal_plant_storagelang', 'm.drug_ycdcquchucang', '药材的采收与储藏'),
  section('medicinal_sitelang', 'm.drug_yybwei', '药用部位'),
  section('medicinal_identificationlang', 'm.drug_syjianding', '生药材鉴定'),
  section('chemical_compositionlang', 'm.drug_yhxuechengf', '药化学成分'),
  section('chemical_identificationlang', 'm.drug_yhxuejiand', '药化学鉴定'),
  section('structural_formulalang', 'm.drug_yyxcfjgced', '药有效成分结构式的测定'),
  section('pharmaceutical_processlang', 'm.drug_yzygyi', '药制药工艺'),
  section('pharmacokineticslang', 'm.drug_yddlx', '药代动力学'),
  section('toxicologylang', 'm.drug_dlx', '毒理学'),
  section('dru_screeninglang', 'm.drug_ywsx', '药物筛选'),
  section('drug_evaluationlang', 'm.drug_xylchuangcp', '新药的临床评价'),
  section('drug_screeninglang', 'm.drug_lcyunyong', '临床运用'),
  section('animal_breedlang', 'm.drug_sydzwpinzhong', '实验动物的品种'),
  section('formula_compositionlang', 'm.drug_fjzc', '方剂组成'),
  section('dru_dosagelang', 'm.drug_ywjl', '药物剂量'),
  section('dosagelang', 'm.drug_yfyl', '用法用量'),
  section('precautionslang', 'm.drug_zysx', '注意事项(用药忌宜)'),
  section('researchlang', 'm.drug_kz', '考证'),
  section('attachmentlang', 'm.drug_ffxf', '附方(选方)'),
  section('referenceslang', 'm.drug_ckwx', '参考文献'),
  section('toxicitylang', 'm.drug_dx', '毒性'),
  section('adverse_reactionslang', 'm.drug_blfyjzhiliao', '不良反应及治疗'),
  section('use_classlang', 'm.drug_ytfl', '用途分类'),
  section('chemical_numberlang', 'm.drug_jxh', '化学号'),
  section('molecular_weightlang', 'm.drug_fzl', '分子量'),
  section('molecular_formulalang', 'm.drug_fzs', '分子式'),
  section('chemical_structurelang', 'm.drug_hxjgs', '化学结构式'),
  section('each_discussionlang', 'm.drug_gjls', '各家论述'),
  section('application_identificationlang', 'm.drug_ywyyjb', '药物应用鉴别'),
  section('pharmacologica_effectlang', 'm.drug_ylxy', '药理效应'),
  section('originlang', 'm.drug_cd', '产地'),
  section('chemica_compositionlang', 'm.drug_hxcffl', '化学成分分类'),
  section('indicationslang', 'm.drug_zhuzhi', '主治'),
  section('drug_effectlang', 'm.drug_ywzy', '药物作用'),
  section('sales_regionslang', 'm.drug_xsdiqu', '销售地区'),
  section('physical_naturelang', 'm.drug_lhxingzhi', '理化性质'),
  section('pharmacological_actionlang', 'm.drug_ylzuoy', '药理作用'),
  section('protected_specieslang', 'm.drug_bhpinz', '保护品种'),
]
