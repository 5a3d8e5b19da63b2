import { StyleSheet, View } from 'react-native';

import { ClearButton } from '@/ui/controls/ClearButton';
import { CountBadge } from '@/ui/controls/CountBadge';
import { IconButton } from '@/ui/controls/IconButton';
import { type ButtonStyle, SimpleButton } from '@/ui/controls/SimpleButton';
import { UnderlineButton } from '@/ui/controls/UnderlineButton';
import { showActionFeedback } from '@/ui/dialogs/showActionFeedback';
import { EditIcon } from '@/ui/icons/EditIcon';
import { MoreIcon } from '@/ui/icons/MoreIcon';
import { EvenlySplitRow } from '@/ui/theme/EvenlySplitRow';
import { useTheme } from '@/ui/theme/themes';

import { Example } from './Example';

const BUTTON_STYLES: readonly ButtonStyle[] = ['primary', 'primaryDramatic', 'filled', 'outline'];

export function Buttons() {
  const { colors } = useTheme();
  const tellPress = () => showActionFeedback({ type: 'info', message: 'Pressed' });

  return (
    <>
      {BUTTON_STYLES.map((style) => (
        <Example key={style} name={style}>
          <View style={styles.column}>
            <SimpleButton onPress={tellPress} style={style}>
              Send Message
            </SimpleButton>
            <EvenlySplitRow spacer={8}>
              <SimpleButton disabled onPress={tellPress} style={style}>
                Disabled
              </SimpleButton>
              <SimpleButton loading onPress={tellPress} style={style}>
                Loading
              </SimpleButton>
            </EvenlySplitRow>
            <EvenlySplitRow spacer={8}>
              <SimpleButton height={36} onPress={tellPress} style={style} textSize={14}>
                Small
              </SimpleButton>
              <SimpleButton disabled height={36} loading onPress={tellPress} style={style} textSize={14}>
                Sending
              </SimpleButton>
            </EvenlySplitRow>
          </View>
        </Example>
      ))}
      <Example name="own colours">
        <EvenlySplitRow spacer={8}>
          <SimpleButton bg={colors.approveButtonBg} onPress={tellPress} style="filled">
            Approve
          </SimpleButton>
          <SimpleButton bg={colors.rejectButtonBg} onPress={tellPress} style="filled">
            Reject
          </SimpleButton>
        </EvenlySplitRow>
      </Example>
      <Example name="a label that is too long">
        <SimpleButton onPress={tellPress} style="primary">
          Continue to the submission categories of this magazine
        </SimpleButton>
      </Example>
      <Example name="underlined">
        <UnderlineButton onPress={tellPress}>Skip for Now</UnderlineButton>
        <UnderlineButton icon={EditIcon} onPress={tellPress}>
          Edit Credits
        </UnderlineButton>
        <UnderlineButton disabled onPress={tellPress}>
          Disabled
        </UnderlineButton>
      </Example>
      <Example inRow name="icon buttons">
        <IconButton icon={MoreIcon} label="More" onPress={tellPress} />
        <IconButton bg={colors.panel3} box={36} icon={EditIcon} label="Edit" onPress={tellPress} size={16} />
      </Example>
      <Example inRow name="clear button, count badges">
        <ClearButton onPress={tellPress} />
        <CountBadge count={3} size={18} />
        <CountBadge count={42} size={18} />
        <CountBadge count={1200} size={18} />
      </Example>
    </>
  );
}

const styles = StyleSheet.create({ column: { gap: 8 } });
