/** Tag colours that mean the same on every screen. */
export const statusColors = {
  pending: { backgroundColor: '#FFECE3', color: '#FF6010' },
  passed: { backgroundColor: '#D5FEF0', color: '#3CB298' },
  rejected: { backgroundColor: '#FFF1F0', color: '#E64340' },
  invalid: { backgroundColor: '#F5F5F5', color: '#666666' },
} as const;
