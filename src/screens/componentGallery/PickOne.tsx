/*
 * Searches and pages through sixty made-up people held in memory. The search text goes through
 * `useSearchedList` to `request`, and the result returns to the page as `list`. A pick sets
 * `present`, which feeds back as the pinned row and the current id.
 */
import { useState } from 'react';
import { useSearchedList } from '@/component/lists/useSearchedList';
import { PickOnePage } from '@/component/records/PickOnePage';

/**
 * All fields follow from the index: 20 gives id 21, 赵建国, a phone number ending in 00158380 (20 ×
 * 7919, padded to eight digits) and WQ10021.
 */
const people = Array.from({ length: 60 }, (_, index) => ({
  id: `${index + 1}`,
  name: `${'赵钱孙李周吴郑王冯陈'[index % 10]}${['建国', '晓燕', '子涵', '志强', '雨'][index % 5]}`,
  phone: `139${String(index * 7919).padStart(8, '0')}`,
  systemNum: `WQ${10001 + index}`,
}));

/** An example of `PickOnePage`: chooses one of many people. The chosen one comes first. */
export default function PickOne() {
  const [present, setPresent] = useState(people[20]);
  const { search, keyword, list } = useSearchedList({
    reloadOn: [],
    debounced: true,
    rejectsPunctuation: true,
    pinned: present && [present],
    request: async ({ keyword: wanted, page, size }) => {
      // An empty keyword matches everybody, and a match in one field is enough, the id included.
      // Pages count from 1: page 2 of size 20 takes indexes 20 to 39.
      const found = people.filter((person) => Object.values(person).some((text) => text.includes(wanted)));
      return {
        data: found.slice((page - 1) * size, page * size),
        page,
        totalPages: Math.ceil(found.length / size),
        totalRecords: found.length,
      };
    },
    keyOf: ({ id }) => id,
  });
  return (
    <PickOnePage
      {...list}
      header={{ title: '外渠人员' }}
      search={{ ...search, placeholder: '请输入外渠姓名、电话、系统号' }}
      keyword={keyword}
      columns={[
        { title: '姓名', text: ({ name }) => name },
        { title: '电话号码', text: ({ phone }) => phone },
        { title: '系统号', text: ({ systemNum }) => systemNum },
      ]}
      current={present?.id}
      onPick={setPresent}
    />
  );
}
