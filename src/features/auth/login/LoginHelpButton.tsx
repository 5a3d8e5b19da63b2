import { StyleSheet } from 'react-native';

import { t } from '@/core/texts/translations';
import { HelpCircleOutlineIcon } from '@/ui/icons/HelpCircleOutlineIcon';
import { ContactLink } from '@/ui/navigation/ContactLink';
import { darkColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';

interface LoginHelpButtonProps {
  readonly align?: 'left' | 'center' | 'right';
  readonly color?: string;
  /** What the message to our support is about. */
  readonly subject?: string;
}

/** For members who can't get in. */
export function LoginHelpButton(props: LoginHelpButtonProps) {
  const { align, color = darkColors.semiMuted, subject = 'Report login issue' } = props;
  return (
    <ContactLink
      appendName
      hitSlop={10}
      style={[styles.link, align === 'left' && styles.left]}
      subject={subject}
    >
      <HelpCircleOutlineIcon color={color} size={16} />
      <Text color={color} size={14} weight={500}>
        {t('help')}
      </Text>
    </ContactLink>
  );
}

const styles = StyleSheet.create({
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    justifyContent: 'center',
    gap: 6,
    width: 150,
    paddingTop: 10,
  },
  left: { alignSelf: 'flex-start', justifyContent: 'flex-start' },
});
