import type { FormField, FormSchema } from '@/component/forms/fields';

/** Returns a form schema with a field for each key of `Asked`, in order. A missing one doesn't compile. */
export const schemaOf = <Values, Asked extends keyof Values & string>(
  rows: {
    [Key in Asked]-?: FormField<Values> & { key: Key };
  },
): FormSchema<Values> => [{ fields: Object.values(rows) }];
