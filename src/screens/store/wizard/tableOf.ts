import type { FormField, FormSchema } from '@/component/forms/fields';

/** The rows of a form for these of its values, in their order. Without one of them it doesn't compile. */
export const schemaOf = <Values, Asked extends keyof Values & string>(
  rows: {
    [Key in Asked]-?: FormField<Values> & { key: Key };
  },
): FormSchema<Values> => [{ fields: Object.values(rows) }];
