/*
 * Renders a fixed main number and a list of extra ones, without state of its own. Each edit builds
 * a new `standbyMobiles` array and reports it through `onChange`: a changed row is found by object
 * identity, a deleted one by its position.
 */
import { DeletableRows } from '@/component/forms/DeletableRows';
import type { Change } from '@/component/forms/fields';
import { InputCell } from '@/component/zvComponent/forms/InputCell';
import { AppImages } from '@/component/zvComponent/images';
import type { PersonInfo } from '@/data/customer/form/person';
import { nextKey } from './nextKey';

/**
 * Counts the extra numbers, so a customer has at most three with the main one. The limit works by
 * taking the add icon away once two rows exist.
 */
const MOST_ADDED = 2;

/**
 * Spread into both kinds of input, so that main and extra numbers follow the same entry rules.
 */
const phone = { reads: 'phone', maxLength: 11 } as const;

type PhoneRowsProps = Pick<PersonInfo, 'mobileNumber' | 'standbyMobiles'> & { onChange: Change<PersonInfo> };

/** The customer's main phone number, with the other ones below. */
export const PhoneRows = ({ mobileNumber, standbyMobiles, onChange }: PhoneRowsProps) => (
  <>
    <InputCell
      title="手机号码"
      isRequired
      placeholder="请输入手机号码"
      {...phone}
      value={mobileNumber}
      onChange={(text) => onChange({ mobileNumber: text })}
      icon={standbyMobiles.length < MOST_ADDED ? AppImages.customerAddImg : undefined}
      iconLabel="添加号码"
      onIconPress={() =>
        onChange({ standbyMobiles: [...standbyMobiles, { key: nextKey(standbyMobiles), tel: '' }] })
      }
    />
    <DeletableRows
      items={standbyMobiles}
      keyOf={({ key }) => key}
      onDelete={(position) =>
        onChange({ standbyMobiles: standbyMobiles.filter((_, other) => other !== position) })
      }
      renderItem={(row) => (
        <InputCell
          title="号码"
          isIndented
          placeholder="请输入号码"
          {...phone}
          value={row.tel}
          onChange={(tel) =>
            onChange({
              standbyMobiles: standbyMobiles.map((other) => (other === row ? { ...row, tel } : other)),
            })
          }
        />
      )}
    />
  </>
);
