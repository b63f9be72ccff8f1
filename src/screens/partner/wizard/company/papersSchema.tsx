/*
 * Describes the last group of company fields: three photo fields and the contract. The photo
 * fields come from photosRow, while the contract has a component of its own because its photos and
 * dates form one value. Changes to either part are merged into the newest contract and reported as
 * a whole.
 */
import { useLayoutEffect, useRef } from 'react';
import type { CompanyContract, CompanyForm, CompanyPapers } from '@/data/partner/company/types';
import { PhotoUploadBlock } from '@/screens/partner/wizard/PhotoUploadBlock';
import { photosRow } from '../photosRow';
import { schemaOf } from '../schemaOf';
import { ContractPeriod } from './ContractPeriod';

interface ContractProps {
  contract: CompanyContract;
  onChange: (contract: CompanyContract) => void;
}

/**
 * A separate component because it uses hooks, which the schema's plain render function can't rely
 * on.
 */
function Contract({ contract, onChange }: ContractProps) {
  // A photo upload may finish while a date is being chosen, so each change builds on the newest contract.
  const newest = useRef(contract);
  // Without a dependency list, this runs after each commit, so the ref follows every contract that
  // is rendered.
  useLayoutEffect(() => {
    newest.current = contract;
  });
  // Example: an upload's callback was created before a start date was set. Spreading its own old
  // contract would erase the date, whereas newest.current has it, and only agreementImgs is
  // replaced.
  const change = (changes: Partial<CompanyContract>) => onChange({ ...newest.current, ...changes });
  return (
    <>
      <PhotoUploadBlock
        title="合作分销合同"
        isRequire={false}
        tipStr="合作分销合同加盖公章"
        imgModelArr={contract.agreementImgs}
        limitCount={5}
        uploadImgCallBack={(agreementImgs) => change({ agreementImgs })}
        isHiddenLine
      />
      <ContractPeriod
        start={contract.contractStartTime}
        end={contract.contractEndTime}
        isOver={contract.isContractOverTime}
        onChange={(contractStartTime, contractEndTime) => change({ contractStartTime, contractEndTime })}
      />
    </>
  );
}

/** The company's certificates and contract. */
export const papersSchema = schemaOf<CompanyForm, keyof CompanyPapers>({
  idCardImg: photosRow('idCardImg', '法人身份证', { tip: '身份证正反面复印件加盖公章' }),
  businessLicense: photosRow('businessLicense', '营业执照上传', {
    tip: '营业执照复印件加盖公章',
    isRequired: true,
  }),
  corporateAccountImg: photosRow('corporateAccountImg', '对公账户上传', {
    tip: '对公账户复印件加盖公章',
    isRequired: true,
  }),
  contract: {
    kind: 'custom',
    key: 'contract',
    title: '合作分销合同',
    // With only one of the dates set, the filter leaves that date alone, without a dash.
    describe: ({ contract }) => ({
      text: [contract.contractStartTime, contract.contractEndTime].filter(Boolean).join(' - '),
      photos: contract.agreementImgs,
    }),
    render: ({ contract }, change) => (
      <Contract contract={contract} onChange={(changed) => change({ contract: changed })} />
    ),
  },
});
