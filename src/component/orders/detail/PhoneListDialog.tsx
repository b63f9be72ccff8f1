import { StyleSheet, Text, View } from 'react-native';
import { AlertDialog } from '@/component/zvComponent/overlays/AlertDialog';
import { PressableThrottle } from '@/component/zvComponent/PressableThrottle';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';

interface PhoneListDialogProps {
  modalVisible: boolean;
  titleText?: string;
  /** Phone numbers joined by commas. */
  content?: string | null;
  /** Text of the button beside each number. */
  operateText: string;
  operateBtnClick: (phone: string) => void;
  onClose: () => void;
}

/** A customer's phone numbers, each with a button. */
export const PhoneListDialog = (props: PhoneListDialogProps) => {
  const { modalVisible, titleText, content, operateText, operateBtnClick, onClose } = props;
  return (
    <AlertDialog
      modalVisible={modalVisible}
      titleText={titleText}
      content={
        content && (
          <View>
            {content.split(',').map((phone) => (
              <View key={phone} style={styles.line}>
                <Text style={styles.phone} numberOfLines={1}>
                  {phone}
                </Text>
                <PressableThrottle
                  accessibilityLabel={`${operateText}${phone}`}
                  style={styles.button}
                  onPress={() => {
                    onClose();
                    operateBtnClick(phone);
                  }}
                >
                  <Text style={styles.action}>{operateText}</Text>
                </PressableThrottle>
              </View>
            ))}
          </View>
        )
      }
      alertBtnText="关闭"
      onClose={onClose}
    />
  );
};

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: scaleSize(40),
    paddingRight: scaleSize(16),
  },
  phone: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  button: { minHeight: scaleSize(88), justifyContent: 'center', paddingHorizontal: scaleSize(24) },
  action: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: THEME_COLOR },
});
