import { Fragment } from 'react';
import { RecordRows } from '@/component/records/RecordRows';
import { tagColors } from '@/component/records/Tag';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import type { CaseSiteContact } from '@/data/estateOperation/types';
import { THEME_COLOR } from '@/utils/ThemeTokens';

type Text = string | null;

const phoneRow = (label: string, value?: Text) => ({
  label,
  value,
  color: THEME_COLOR,
  copy: true,
  call: true,
});

export interface AgentRowsProps {
  /** What the agent has done for the order. */
  part: '报备' | '带看' | '成交';
  agent: {
    userName?: Text;
    userPhone?: Text;
    brandName?: Text;
    companyName?: Text;
    storeName?: Text;
  };
  /** Shows the agent's store, but not its brand and company. */
  isShort?: boolean;
}

export const AgentRows = ({ part, agent, isShort }: AgentRowsProps) => (
  <RecordRows
    rows={[
      { label: `${part}人姓名`, value: agent.userName, tag: { text: `${part}人`, ...tagColors.role } },
      phoneRow(part === '带看' ? '带看人电话' : `${part}电话`, agent.userPhone),
      !isShort && { label: `${part}品牌`, value: agent.brandName },
      !isShort && { label: `${part}公司`, value: agent.companyName, lines: 2 },
      { label: `${part}门店`, value: agent.storeName, lines: 2 },
    ]}
  />
);

interface SiteRowsProps {
  contacts?: CaseSiteContact[] | null;
  /** Puts the contacts under one tag, instead of one each. */
  isGroup?: boolean;
}

/** The on-site contacts of an estate. */
export const SiteRows = ({ contacts, isGroup }: SiteRowsProps) =>
  [...(contacts ?? []).entries()].map(([position, { contactName, contactPhone }]) => {
    const isTagged = !isGroup || position === 0;
    const tag = { text: '案场', ...(isGroup ? tagColors.customer : tagColors.role) };
    return (
      <Fragment key={position}>
        {isTagged && <SeparatorLine />}
        <RecordRows
          rows={[
            { label: '案场姓名', value: contactName, tag: isTagged ? tag : undefined },
            phoneRow('案场电话', contactPhone),
          ]}
        />
      </Fragment>
    );
  });
