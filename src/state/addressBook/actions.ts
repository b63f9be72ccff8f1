/**
 * Exports nothing, but makes TypeScript treat the file as a module.
 */
export {};
