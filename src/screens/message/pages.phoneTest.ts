/*
 * Gives the phone test the message pages to open for an agent. The detail page comes twice, with
 * an ordinary message and with a birthday message.
 */
import { findOwn } from '../../../phoneTests/records';
import { testPages } from '../../../phoneTests/testPages';
import { messagePages } from './pages';

testPages(messagePages, {
  agent: ({ messages }) => {
    const own = (isBirthday: boolean) =>
      findOwn(messages, (message) => (!!message.isBirthday === isBirthday ? message.account : null))
        .messageId;
    return [
      ['MessageList', { title: '客源消息', typeId: '3' }],
      ['MessageSearch', { typeId: '3' }],
      ['MessageDetail', { title: '客源消息', id: own(false) }],
      ['MessageDetail', { title: '系统消息', id: own(true) }],
    ];
  },
});
