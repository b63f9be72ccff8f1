/** `npm run dev` sets the variable, since `localhost` is the phone itself. */
export const localBackend = () => process.env.EXPO_PUBLIC_LOCAL_BACKEND ?? 'http://localhost:8080';
