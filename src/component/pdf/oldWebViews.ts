import { addPolyfills } from '@/platform/polyfills';

// Phones without a store keep the web view they came with, and the PDF library is written for newer ones.
addPolyfills();
