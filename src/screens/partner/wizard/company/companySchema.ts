import type { FormSchema } from '@/component/forms/fields';
import type { CompanyForm } from '@/data/partner/company/types';
import { accountsSchema } from './accountsSchema';
import { factsSchema } from './factsSchema';
import { papersSchema } from './papersSchema';
import { peopleSchema } from './peopleSchema';

/** The fields of all steps of the company's form. */
export const companySchema: FormSchema<CompanyForm> = [
  ...factsSchema,
  ...peopleSchema,
  ...accountsSchema,
  ...papersSchema,
];
