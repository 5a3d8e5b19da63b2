import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { t } from '@/core/texts/translations';
import { SlideIn } from '@/ui/theme/SlideIn';

import { LoginHelpButton } from './LoginHelpButton';
import { LoginNotice } from './LoginNotice';

interface MailSentProps {
  readonly message: string;
  /** For those whom the mail doesn't reach. */
  readonly helpSubject: string;
  readonly titleSize?: number;
  readonly children?: ReactNode;
}

/** The way in lies in the member's mailbox now. */
export function MailSent({ message, helpSubject, titleSize, children }: MailSentProps) {
  return (
    <SlideIn amount={20} delay={100} direction="left" duration={200} style={styles.content}>
      <LoginNotice message={message} title={t('checkYourEmail')} titleSize={titleSize} />
      <LoginHelpButton subject={helpSubject} />
      {children}
    </SlideIn>
  );
}

const styles = StyleSheet.create({ content: { alignItems: 'center', gap: 20, paddingBottom: 40 } });
