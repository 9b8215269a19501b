import { useState, type ComponentProps, type ReactNode } from 'react';

import { EditorPage } from 'app/components/EditorPage/EditorPage';
import { idsOf } from 'app/data/framework';
import { hasSameMembers } from 'app/utils/hasSameMembers';

import { AccountSelector, type AccountSelection } from './AccountSelector';

interface Props extends Omit<
  ComponentProps<typeof AccountSelector>,
  'selectedAccounts' | 'setSelectedAccounts'
> {
  title: string;
  mainActionText: string;
  initialAccounts?: AccountSelection;
  /** Closes the page too. */
  onSave: (chosen: AccountSelection) => void;
  children?: ReactNode;
}

const NOBODY: AccountSelection = [];

/** Chooses people on a page of their own. */
export function AccountsPage({
  title,
  mainActionText,
  initialAccounts = NOBODY,
  onSave,
  children,
  ...selector
}: Props) {
  const [initial] = useState(initialAccounts);
  const [selected, select] = useState(initial);
  return (
    <EditorPage
      title={title}
      hideBottomLine
      mainActionText={mainActionText}
      canSave
      asksFirst={!hasSameMembers(idsOf(selected), idsOf(initial))}
      onSave={() => onSave(selected)}
    >
      <AccountSelector {...selector} selectedAccounts={selected} setSelectedAccounts={select} />
      {children}
    </EditorPage>
  );
}
