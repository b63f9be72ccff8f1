/*
 * Shows rows that can be added and deleted inside a schema form, and the step displays for status
 * flows. The form is controlled: FormFields and the custom phone field both report partial
 * changes, which are merged into one customer object. The status part keeps no state; it computes
 * three flows on each render and passes their steps to different components, with and without a
 * current step.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DeletableRows } from '@/component/forms/DeletableRows';
import { FormFields } from '@/component/forms/FormFields';
import { FormScroll } from '@/component/forms/FormScroll';
import type { FormSchema } from '@/component/forms/fields';
import { StatusColumn, StatusSteps } from '@/component/forms/StatusSteps';
import { InputCell } from '@/component/zvComponent/forms/InputCell';
import { scaleSize } from '@/utils/ScreenUtil';
import { projectAwardStatus, stateMentShopStatus } from '@/utils/statusFlow';
import { Example } from './Example';

/**
 * Each phone carries a key apart from its number, since numbers can be empty or equal and
 * positions shift on deletion.
 */
interface Customer {
  name: string;
  phones: { key: number; number: string }[];
  wishes: number;
}

const schema: FormSchema<Customer> = [
  {
    fields: [
      { kind: 'text', key: 'name', title: '姓名', isRequired: true, maxLength: 10 },
      {
        kind: 'custom',
        key: 'phones',
        title: '备用号码',
        // Every edit passes a new phones array to change and leaves the old one unmodified. Adding
        // takes the time as the key, which sets the row apart from the preset key 1. Deletion goes
        // by position, editing by object identity: the edited row is copied with its new number,
        // and the others keep their identity. With two rows, deleting position 0 leaves the second
        // with its own key and text.
        render: ({ phones }, change) => (
          <DeletableRows
            title="备用号码"
            max={2}
            items={phones}
            keyOf={({ key }) => key}
            onAdd={() => change({ phones: [...phones, { key: Date.now(), number: '' }] })}
            onDelete={(position) => change({ phones: phones.filter((_, other) => other !== position) })}
            renderItem={(phone) => (
              <InputCell
                title="号码"
                isIndented
                reads="phone"
                maxLength={11}
                value={phone.number}
                onChange={(number) =>
                  change({ phones: phones.map((other) => (other === phone ? { ...other, number } : other)) })
                }
              />
            )}
          />
        ),
      },
      { kind: 'stars', key: 'wishes', title: '客户意愿', isRequired: true },
    ],
  },
];

/**
 * Changes are merged into the current state through an updater function, so two partial changes to
 * different fields before the next render are both kept.
 */
export default function FormsRows() {
  const [customer, setCustomer] = useState<Customer>({
    name: '',
    phones: [{ key: 1, number: '13900000002' }],
    wishes: 0,
  });
  // The extra true is what distinguishes this call from the plain one below; the results are drawn
  // one above the other for comparison.
  const advance = stateMentShopStatus({ operatorConfirm: true }, true);
  const plain = stateMentShopStatus({ operatorConfirm: true, companyLeaderConfirm: true });
  // This flow is drawn twice: as steps with null, meaning no current step, and as a column with
  // its own flowIndex.
  const award = projectAwardStatus(30);
  return (
    <FormScroll>
      <Example title="DeletableRows">
        <FormFields
          schema={schema}
          values={customer}
          onChange={(changes) => setCustomer((current) => ({ ...current, ...changes }))}
        />
      </Example>
      <Example title="StatusSteps">
        <StatusSteps steps={plain.flowList} current={plain.flowIndex} />
        <StatusSteps steps={advance.flowList} current={advance.flowIndex} />
        <StatusSteps steps={award.flowList} current={null} />
      </Example>
      <Example title="StatusColumn">
        <View style={styles.columns}>
          <StatusColumn steps={award.flowList} current={award.flowIndex} />
          <StatusColumn steps={plain.flowList} current={plain.flowIndex} />
          <StatusColumn steps={plain.flowList} current={1} onlyCurrent />
        </View>
      </Example>
    </FormScroll>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', justifyContent: 'space-around', paddingBottom: scaleSize(24) },
});
