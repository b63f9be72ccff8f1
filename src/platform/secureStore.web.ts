let remembered: string | null = null;

/** In browsers, the password is only kept in memory. */
export const secureStore = {
  getPassword: async () => remembered,
  savePassword: async (password: string) => {
    remembered = password;
  },
  removePassword: async () => {
    remembered = null;
  },
};
