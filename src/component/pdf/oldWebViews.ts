import { addPolyfills } from '@/platform/polyfills';

// Phones without an app store keep their original web view, but the PDF library needs a newer one.
addPolyfills();
