import type { Screens } from '@/core/navigation/router'
import { given, named } from '@/shell/named'

const list = () => import('./lists/MedicineList.vue')
const detail = () => import('./detail/MedicineDetail.vue')
const doctor = () => import('./detail/DoctorDetail.vue')

export const screens: Screens = {
  '/hospitalList': named('hospital_name', list, { of: 'hospitals' }),
  '/hospitalListZh': named('hospitalListZhName', list, { of: 'hospitals' }),
  '/keshiList': named('kesi_name', list, { of: 'departments' }),
  '/keshiListZh': named('kesi_name_zh', list, { of: 'departments' }),
  '/doctorList': named('doctorListName', list, { of: 'doctors' }),
  '/doctorListZh': named('doctor_name_zh', list, { of: 'doctors' }),
  '/drugList': named('druglist_name', list, { of: 'drugs' }),
  '/drugListZh': named('drug_name_zh', list, { of: 'drugs' }),
  '/prescriptionList': named('prescriptionList_name', list, { of: 'prescriptions' }),
  '/prescriptionListZh': named('prescription_name_zh', list, { of: 'prescriptions' }),
  '/DiseaseBankList': named('DiseaseBankList_name', list, { of: 'diseases' }),
  '/DiseaseBankListZh': named('diseaseBank_name_zh', list, { of: 'diseases' }),
  '/SymptomLibraryList': named('SymptomLibraryList_name', list, { of: 'symptoms' }),
  '/SymptomLibraryListZh': named('Symptom_name_zh', list, { of: 'symptoms' }),
  '/TreatmentList': named('TreatmentList_name', list, { of: 'treatments' }),
  '/TreatmentListZh': named('Treatment_name_zh', list, { of: 'treatments' }),

  '/hospitalDetails': given(detail, { of: 'hospital' }),
  '/hospitalDetailsZh': given(detail, { of: 'hospital' }),
  '/KeshiDetails': given(detail, { of: 'department' }),
  '/KeshiDetailsZh': given(detail, { of: 'department' }),
  '/doctorDetails': doctor,
  '/doctorDetailsZh': doctor,
  '/drugDetails': given(detail, { of: 'drug' }),
  '/drugDetailsZh': given(detail, { of: 'drug' }),
  '/prescriptionDetails': given(detail, { of: 'prescription' }),
  '/prescriptionDetailsZh': given(detail, { of: 'prescription' }),
  '/DiseaseBankDetail': given(detail, { of: 'disease' }),
  '/DiseaseBankDetailZh': given(detail, { of: 'disease' }),
  '/SymptomLibraryDetails': given(detail, { of: 'symptom' }),
  '/SymptomLibraryDetailsZh': given(detail, { of: 'symptom' }),
  '/TreatmentDetails': given(detail, { of: 'treatment' }),
  '/TreatmentDetailsZh': given(detail, { of: 'treatment' }),
}
