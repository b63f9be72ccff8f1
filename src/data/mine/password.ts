/**
 * Describes the rule for new passwords to the user and tests a text against it.
 */
export const PASSWORD_RULE = '密码为8~16位的大小写、英文和数字组合';

/**
 * Each lookahead demands one kind of character; the rest limits the text to 8 to 16 ASCII letters
 * and digits.
 */
export const isNewPassword = (text: string) => /^(?=.*\d)(?=.*[a-z])(?=.*[A-Z])[A-Za-z\d]{8,16}$/.test(text);
