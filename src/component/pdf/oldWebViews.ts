import { addPolyfills } from '@/platform/polyfills';

// Lets the PDF library run in old web views, which phones without an app store never update.
addPolyfills();
