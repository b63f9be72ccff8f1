/*
 * Draws a company's accounts through `FirstAndOthers`, which calls `AccountCard` for the first
 * account and again for the one picked in the tabs below it. With no accounts, the card is drawn
 * from `{}`, so it has to cope with missing fields.
 */
import { RecordRows } from '@/component/records/RecordRows';
import { Section } from '@/component/records/Section';
import { AppImages } from '@/component/zvComponent/images';
import { BANK_ACCOUNT, type CompanyAccount } from '@/data/partner/company/types';
import { FirstAndOthers } from './FirstAndOthers';

/** A company's bank, Alipay and WeChat accounts. */
export const CompanyAccountTab = ({ accounts }: { accounts: CompanyAccount[] }) => (
  <FirstAndOthers items={accounts} word="账户" render={(account) => <AccountCard account={account} />} />
);

/**
 * The key is `Number(account.type)`, so 1 and "1" both give 支付宝. A type without an entry, or a
 * missing one, falls back to 对公账户.
 */
const kinds: Record<number, string> = { 1: '支付宝', 2: '微信' };

/**
 * Without region names the address reads "-". The default-account row appears for bank accounts
 * alone; there `isDefault` 0 or "0" gives 否.
 */
const AccountCard = ({ account }: { account: CompanyAccount }) => (
  <Section icon={AppImages.storeAccountzflx} title={`支付类型：${kinds[Number(account.type)] ?? '对公账户'}`}>
    <RecordRows
      rows={[
        { label: '银行地址', value: `${account.provinceName ?? ''}-${account.cityName ?? ''}` },
        { label: '开户行', value: account.bank || '-' },
        { label: '开户名', value: account.accountName || '-', lines: 2 },
        { label: '开户账号', value: account.account },
        Number(account.type) === BANK_ACCOUNT && {
          label: '是否默认账户',
          value: Number(account.isDefault) === 0 ? '否' : '是',
        },
      ]}
    />
  </Section>
);
