export * from './detailActions';
export * from './listActions';
