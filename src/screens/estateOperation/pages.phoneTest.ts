/*
 * Hands `testPages` the pages of this folder in two groups: those listed with route parameters,
 * which are built from existing records, and those given by name only. Each page stands in exactly
 * one group.
 */
import { findOwn, subscriptionParams } from '../../../phoneTests/records';
import { testPages } from '../../../phoneTests/testPages';
import { estateOperationPages } from './pages';

/**
 * Fills the callbacks that the picker pages require; a picked row goes nowhere.
 */
const ignore = () => undefined;

testPages(
  estateOperationPages,
  {
    // Viewings and subscriptions are matched through the agent of their report.
    agent: ({ reports, takeLooks, subscriptions }) => {
      const reportId = findOwn(reports, ({ agent }) => agent).id;
      const { id } = findOwn(takeLooks, ({ report }) => report.agent);
      const subscription = subscriptionParams(
        findOwn(subscriptions, ({ takeLook }) => takeLook.report.agent),
      );
      return [
        ['EstateOperation'],
        ['EstateAddReport'],
        ['ReportEstateList', { selectEstateList: ignore }],
        ['ReportCustomerList', { selectCustomer: ignore }],
        ['AddCustomerPage', { selectCustomer: ignore }],
        ['EstateReportDetail', { reportId }],
        ['EstateSubscribeEdit', subscription],
        ['AddFollowupForm', { id }],
        ['EstateTakeLookAgainPage', { id, takeLookAgainInfo: {} }],
      ];
    },
  },
  [
    'EstateDraftDetail',
    'AddEstateFollowInfo',
    'EstateTakeLookPage',
    'EstateTakeLookTurnBack',
    'EstateSubscribeDetail',
    'EstateReject',
    'EstateTakeLookAgainReject',
    'SubscribeEditView',
    'EstateSubscribeLog',
  ],
);
