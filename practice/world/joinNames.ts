import { dicName } from './dictionaries';

/** The dictionary behind a field: `genderId` is a row of "dic_gender". */
const DICTIONARIES: Record<string, string> = {
  gender: 'dic_gender',
  idType: 'dic_id_type',
  countryRegion: 'dic_country_region',
  maritalStatus: 'dic_marital_status',
  politicsStatus: 'dic_politics_status',
  profTitle: 'dic_prof_title',
  disability: 'dic_disability',
  nation: 'dic_nation',
  motherLang: 'dic_language',
  bloodType: 'dic_blood_type',
  eyeColor: 'dic_eye_color',
  hairColor: 'dic_hair_color',
  skinColor: 'dic_skin_color',
  edu: 'dic_edu',
  degree: 'dic_degree',
  socialRelation: 'dic_social_relation',
  bankType: 'dic_bank_type',
  workTimeType: 'dic_work_time_type',
  jobInjuryGrade: 'dic_job_injury_grade',
  employType: 'dic_employ_type',
  firstEmploymentType: 'dic_first_employment_type',
  payMethod: 'dic_pay_method',
};

/** The record with the name beside each id that is a dictionary's. */
export function joinNames<T extends object>(record: T): T {
  const names = Object.entries(record).flatMap(([key, id]) => {
    const field = key.replace(/Id$/, '');
    const table = field !== key && DICTIONARIES[field];
    return table && id ? [[`${field}Name`, dicName(table, id)]] : [];
  });
  return { ...record, ...Object.fromEntries(names) };
}
