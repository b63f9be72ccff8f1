import type { FormField, FormSchema } from '@/component/forms/fields';

/** Returns a form schema. `rows` must have each key of `Asked`. */
export const schemaOf = <Values, Asked extends keyof Values & string>(
  rows: {
    [Key in Asked]-?: FormField<Values> & { key: Key };
  },
): FormSchema<Values> => [{ fields: Object.values(rows) }];
