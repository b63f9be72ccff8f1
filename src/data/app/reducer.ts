import { sliceReducer } from '@/store/sliceReducer';

/** Remote pictures and colours that replace built-in ones. Every key may be missing. */
export type SkinResource = Partial<Record<string, string>>;

/** Whether the grants allow using the app: 0 yes, 100 the check failed, 200 misconfigured, 300 no. */
export type AccessError = 0 | 100 | 200 | 300;

interface AppState {
  skinResource: SkinResource;
  isCheckedAuthority: boolean;
  showErrorPage: boolean;
  errorType: AccessError;
}

const initialState: AppState = {
  skinResource: {},
  isCheckedAuthority: false,
  showErrorPage: false,
  errorType: 0,
};

export const appReducer = sliceReducer(initialState, {
  // Keeps `skinResource`: its pictures and colours are the same for all users.
  SESSION_END: (_, { skinResource }) => ({ ...initialState, skinResource }),
  UPDATE_SKIN_RESOURCE: ['skinResource'],
  START_CHECK_AUTHORITY: () => ({ isCheckedAuthority: true }),
  END_CHECK_AUTHORITY: ({ showErrorPage, errorType }: Pick<AppState, 'showErrorPage' | 'errorType'>) => ({
    isCheckedAuthority: false,
    showErrorPage,
    errorType,
  }),
  RESET_AUTHORITY_CHECK: () => ({ isCheckedAuthority: false, showErrorPage: false, errorType: 0 }),
});
