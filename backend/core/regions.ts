/*
 * Builds, once on load, a tree of places with a numeric id at each level. The first province is
 * expanded from a compact table of names, with ids counted from positions. The other two are
 * written out with their ids.
 */
import type { Bilingual } from '../endpoint'

export interface Region {
  id: number
  namelang: Bilingual
  children: Region[]
}

/**
 * Order decides the ids: the city at position 1 gets 150100 + 1 * 100 = 150200, and its first
 * district 150201. Inserting or moving a name therefore renumbers what follows. Exactly one space
 * must part two districts, or split(' ') yields an empty name.
 */
const places: Record<string, string> = {
  '呼和浩特市': '新城区 回民区 玉泉区 赛罕区 土默特左旗 托克托县 和林格尔县 清水河县 武川县',
  '包头市': '昆都仑区 青山区 东河区 九原区 石拐区 白云鄂博矿区 土默特右旗 固阳县 达尔罕茂明安联合旗',
  '乌海市': '海勃湾区 海南区 乌达区',
  '赤峰市': '红山区 松山区 元宝山区 阿鲁科尔沁旗 巴林左旗 巴林右旗 林西县 克什克腾旗 翁牛特旗 喀喇沁旗 宁城县 敖汉旗',
  '通辽市': '科尔沁区 霍林郭勒市 科尔沁左翼中旗 科尔沁左翼后旗 开鲁县 库伦旗 奈曼旗 扎鲁特旗',
  '鄂尔多斯市': '东胜区 康巴什区 达拉特旗 准格尔旗 鄂托克前旗 鄂托克旗 杭锦旗 乌审旗 伊金霍洛旗',
  '呼伦贝尔市': '海拉尔区 扎赉诺尔区 满洲里市 牙克石市 扎兰屯市 额尔古纳市 根河市 陈巴尔虎旗 新巴尔虎左旗 新巴尔虎右旗 鄂温克族自治旗 鄂伦春自治旗',
  '巴彦淖尔市': '临河区 五原县 磴口县 乌拉特前旗 乌拉特中旗 乌拉特后旗 杭锦后旗',
  '乌兰察布市': '集宁区 丰镇市 卓资县 化德县 商都县 兴和县 凉城县 察哈尔右翼前旗 察哈尔右翼中旗 察哈尔右翼后旗 四子王旗',
  '兴安盟': '乌兰浩特市 阿尔山市 科尔沁右翼前旗 科尔沁右翼中旗 扎赉特旗 突泉县',
  '锡林郭勒盟': '锡林浩特市 二连浩特市 阿巴嘎旗 苏尼特左旗 苏尼特右旗 东乌珠穆沁旗 西乌珠穆沁旗 太仆寺旗 镶黄旗 正镶白旗 正蓝旗 多伦县',
  '阿拉善盟': '阿拉善左旗 阿拉善右旗 额济纳旗',
}

const region = (id: number, zh: string, children: Region[] = []): Region => ({ id, namelang: { mn: '', zh }, children })

/** Where parcels go: a province, its leagues and cities, their banners and counties. */
export const regions: Region[] = [
  region(150000, '内蒙古自治区', Object.entries(places).map(([city, districts], at) =>
    region(150100 + at * 100, city, districts.split(' ').map((district, index) => region(150101 + at * 100 + index, district))))),
  region(110000, '北京市', [region(110100, '北京市', [region(110101, '东城区'), region(110102, '西城区'), region(110105, '朝阳区'), region(110108, '海淀区')])]),
  region(210000, '辽宁省', [region(211300, '朝阳市', [region(211324, '喀喇沁左翼蒙古族自治县')]), region(210900, '阜新市', [region(210921, '阜新蒙古族自治县')])]),
]
