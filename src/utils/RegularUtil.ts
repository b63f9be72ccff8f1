type Text = string | null | undefined;

const phoneDigits = /(\d{3})\d*(\d{4})/;

export const RegularUtil = {
  /** An amount while it is typed: at most two decimals, "12." included. */
  NumberRegular: (value: Text): boolean => /^[0-9]+[.]?[0-9]{0,2}$/.test(value ?? ''),

  NumberOrENRegular: (value: Text): boolean => /^[a-zA-Z0-9]+$/.test(value ?? ''),

  /** ASCII punctuation, which searches reject. */
  hasPunctuation: (value: string): boolean => /[!-/:-@[-`{-~]/.test(value),

  checkout_mobliePhone: (value: Text): boolean => /^1\d{10}$/.test(value ?? ''),

  /** Masks the first number in the text. */
  mobileNumberChange: <Phone extends Text>(value: Phone): Phone | string =>
    value ? value.replace(phoneDigits, '$1****$2') : value,
};

/** Masks every number of a field that holds several, separated by commas. */
export const maskPhones = <Phones extends Text>(value: Phones): Phones | string =>
  value ? value.split(',').map(RegularUtil.mobileNumberChange).join(',') : value;
