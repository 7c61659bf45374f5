import type { Screens } from '@/core/navigation/router'
import { given, named } from '@/shell/named'

const list = () => import('./lists/MedicineList.vue')
const detail = () => import('./detail/MedicineDetail.vue')
const doctor = () => import('./detail/DoctorDetail.vue')

export const screens: Screens = {
  '/hospitalList': named('hospital_name', list, { of: 'hospitals', lang: 'mn' }),
  '/hospitalListZh': named('hospitalListZhName', list, { of: 'hospitals', lang: 'zh' }),
  '/keshiList': named('kesi_name', list, { of: 'departments', lang: 'mn' }),
  '/keshiListZh': named('kesi_name_zh', list, { of: 'departments', lang: 'zh' }),
  '/doctorList': named('doctorListName', list, { of: 'doctors', lang: 'mn' }),
  '/doctorListZh': named('doctor_name_zh', list, { of: 'doctors', lang: 'zh' }),
  '/drugList': named('druglist_name', list, { of: 'drugs', lang: 'mn' }),
  '/drugListZh': named('drug_name_zh', list, { of: 'drugs', lang: 'zh' }),
  '/prescriptionList': named('prescriptionList_name', list, { of: 'prescriptions', lang: 'mn' }),
  '/prescriptionListZh': named('prescription_name_zh', list, { of: 'prescriptions', lang: 'zh' }),
  '/DiseaseBankList': named('DiseaseBankList_name', list, { of: 'diseases', lang: 'mn' }),
  '/DiseaseBankListZh': named('diseaseBank_name_zh', list, { of: 'diseases', lang: 'zh' }),
  '/SymptomLibraryList': named('SymptomLibraryList_name', list, { of: 'symptoms', lang: 'mn' }),
  '/SymptomLibraryListZh': named('Symptom_name_zh', list, { of: 'symptoms', lang: 'zh' }),
  '/TreatmentList': named('TreatmentList_name', list, { of: 'treatments', lang: 'mn' }),
  '/TreatmentListZh': named('Treatment_name_zh', list, { of: 'treatments', lang: 'zh' }),

  '/hospitalDetails': given(detail, { of: 'hospital', lang: 'mn' }),
  '/hospitalDetailsZh': given(detail, { of: 'hospital', lang: 'zh' }),
  '/KeshiDetails': given(detail, { of: 'department', lang: 'mn' }),
  '/KeshiDetailsZh': given(detail, { of: 'department', lang: 'zh' }),
  '/doctorDetails': doctor,
  '/doctorDetailsZh': doctor,
  '/drugDetails': given(detail, { of: 'drug', lang: 'mn' }),
  '/drugDetailsZh': given(detail, { of: 'drug', lang: 'zh' }),
  '/prescriptionDetails': given(detail, { of: 'prescription', lang: 'mn' }),
  '/prescriptionDetailsZh': given(detail, { of: 'prescription', lang: 'zh' }),
  '/DiseaseBankDetail': given(detail, { of: 'disease', lang: 'mn' }),
  '/DiseaseBankDetailZh': given(detail, { of: 'disease', lang: 'zh' }),
  '/SymptomLibraryDetails': given(detail, { of: 'symptom', lang: 'mn' }),
  '/SymptomLibraryDetailsZh': given(detail, { of: 'symptom', lang: 'zh' }),
  '/TreatmentDetails': given(detail, { of: 'treatment', lang: 'mn' }),
  '/TreatmentDetailsZh': given(detail, { of: 'treatment', lang: 'zh' }),
}
