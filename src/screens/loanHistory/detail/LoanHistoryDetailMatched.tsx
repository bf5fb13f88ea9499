import { useState } from 'react';
import type { CollateralLoan } from '../../../api';
import { moveNextLayout } from '../../../components/display/layoutMotion';
import { LoanMatchedItem } from './LoanMatchedItem';

export interface LoanHistoryDetailMatchedProps {
  loanItem: CollateralLoan;
  /** Closes the sheet that this stands in. */
  onDismiss: () => void;
}

/** What each lender gave. One of them is open at most. */
export function LoanHistoryDetailMatched(props: LoanHistoryDetailMatchedProps) {
  const [openID, setOpenID] = useState<number>();
  return props.loanItem.CollateralLoanMatcheds.map((match) => (
    <LoanMatchedItem
      key={match.ID}
      {...props}
      match={match}
      isExpanded={match.ID === openID}
      onExpand={() => {
        moveNextLayout();
        setOpenID(match.ID === openID ? undefined : match.ID);
      }}
    />
  ));
}
