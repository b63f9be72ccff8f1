/**
 * Names the company wizard's steps; each page's `step` counts from 0.
 */
export const companyWizard = {
  title: '公司信息',
  steps: ['公司信息', '相关人员信息', '账户信息', '证件上传'],
};
