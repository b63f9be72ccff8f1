let remembered: string | null = null;

/** A browser has no credential store for pages: the password is remembered until the page closes. */
export const secureStore = {
  getPassword: async () => remembered,
  savePassword: async (password: string) => {
    remembered = password;
  },
  removePassword: async () => {
    remembered = null;
  },
};
