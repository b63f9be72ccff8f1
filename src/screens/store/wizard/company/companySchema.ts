import type { FormTable } from '@/component/forms/fields';
import type { CompanyForm } from '@/data/company/types';
import { accountsTable } from './accountsSchema';
import { factsTable } from './factsSchema';
import { papersTable } from './papersSchema';
import { peopleTable } from './peopleSchema';

/** All that the steps of the company's form ask for. */
export const companyTable: FormTable<CompanyForm> = [
  ...factsTable,
  ...peopleTable,
  ...accountsTable,
  ...papersTable,
];
