import type { FormTable } from '@/component/forms/fields';
import type { CompanyForm } from '@/data/company/types';
import { accountsTable } from './accountsTable';
import { factsTable } from './factsTable';
import { papersTable } from './papersTable';
import { peopleTable } from './peopleTable';

/** All that the steps of the company's form ask for. */
export const companyTable: FormTable<CompanyForm> = [
  ...factsTable,
  ...peopleTable,
  ...accountsTable,
  ...papersTable,
];
