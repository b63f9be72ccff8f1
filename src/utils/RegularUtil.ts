type Text = string | null | undefined;

const phoneDigits = /(\d{3})\d*(\d{4})/;

export const RegularUtil = {
  /** Whether a text is an amount with at most two decimals, or the beginning of one, such as "12.". */
  NumberRegular: (value: Text): boolean => /^[0-9]+[.]?[0-9]{0,2}$/.test(value ?? ''),

  NumberOrENRegular: (value: Text): boolean => /^[a-zA-Z0-9]+$/.test(value ?? ''),

  /** Whether a text has ASCII punctuation, which some searches reject. */
  hasPunctuation: (value: string): boolean => /[!-/:-@[-`{-~]/.test(value),

  checkout_mobliePhone: (value: Text): boolean => /^1\d{10}$/.test(value ?? ''),

  /** Masks the first phone number in the text. */
  mobileNumberChange: <Phone extends Text>(value: Phone): Phone | string =>
    value ? value.replace(phoneDigits, '$1****$2') : value,
};

/** Masks all phone numbers in a text that separates them by commas. */
export const maskPhones = <Phones extends Text>(value: Phones): Phones | string =>
  value ? value.split(',').map(RegularUtil.mobileNumberChange).join(',') : value;
