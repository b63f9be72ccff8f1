/*
 * Lets users list, open and mark their own messages. Every handler that touches messages starts
 * from messagesOf, which limits them to the caller's account, so an id belonging to someone else
 * simply isn't found.
 */
import { ApiError, type Call, type EndpointTable, paginate } from '../endpoint.ts';
import { type Message, messageTypes } from '../records/messages.ts';

const BIRTHDAY = 146;
const NOTICE = 1;

/**
 * Accounts are compared as objects, not by id. Without `typeId`, messages of all types are
 * returned.
 */
const messagesOf = ({ records, account }: Call, typeId?: string) =>
  records.messages.filter(
    (message) =>
      message.account === account && (typeId === undefined || messageTypes[message.about].typeId === typeId),
  );

const unread = (messages: Message[]) => messages.filter(({ isRead }) => !isRead);

/**
 * The filters pass on the stored objects themselves, so setting the flag here changes the records.
 */
function read(messages: Message[]) {
  for (const message of messages) message.isRead = true;
}

function detail(call: Call) {
  // Opening a message doesn't mark it as read. That takes one of the getRead routes.
  const message = messagesOf(call).find(({ messageId }) => messageId === call.body.id);
  if (!message) throw new ApiError('该消息不存在，所述事项可能已处理');
  const { title, createdAt, content, isBirthday, account, link, list, reportNumber } = message;
  return {
    title,
    createTime: createdAt,
    content,
    messageNumber: isBirthday ? BIRTHDAY : NOTICE,
    userPhotoUrl: account.personal.onePhotoUrl,
    canJump: !!(link || list),
    path: (link || list) && { para: link, list },
    params: { reportNum: reportNumber },
  };
}

/** The user's messages from the platform. */
export const messageEndpoints: EndpointTable = {
  'GET /message/getUnreadCountAll': (call) => ({ number: unread(messagesOf(call)).length }),
  'GET /message/getUnreadTypeList': (call) =>
    Object.values(messageTypes).map(({ typeId, type }) => {
      const messages = messagesOf(call, typeId);
      // The first match is taken as the newest, so records.messages must be kept newest first. A
      // type without messages still gets an entry, with count 0 and no time or content.
      const [newest] = messages;
      return {
        typeId,
        type,
        count: unread(messages).length,
        createTime: newest?.createdAt,
        content: newest?.content,
      };
    }),
  'POST /message/getMessageList': (call) => {
    // The default empty string is contained in any text, so no search text means no filter.
    const { typeId, queryString = '' } = call.body;
    const found = messagesOf(call, typeId).filter(({ title, content }) =>
      [title, content].some((text) => text.includes(queryString)),
    );
    return paginate(found, call.body, ({ id, messageId, account, title, content, createdAt, isRead }) => ({
      id,
      messageId,
      messageUserId: account.userId,
      title,
      content,
      createTime: createdAt,
      isRead,
    }));
  },
  'POST /message/getMessageDetail': detail,
  'GET /message/getReadAll': (call) => read(messagesOf(call)),
  'POST /message/getReadType': (call) => read(messagesOf(call, call.body.typeId)),
  'POST /message/getRead': (call) => {
    // These ids are matched against `id`, while getMessageDetail looks messages up by `messageId`.
    // A missing list marks nothing.
    const ids: string[] = call.body.messageUserIdList ?? [];
    read(messagesOf(call).filter(({ id }) => ids.includes(id)));
  },
};
