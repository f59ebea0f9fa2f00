// For browsers: the system's alert, with centred text as on iOS, or as an Android card.
import { ScrollView, StyleSheet, View } from "react-native";
import { ScaledText } from "../accessibility/ScaledText";
import { os } from "../device/os";
import type { AlertButton } from "../dialogs/dialogs";
import { DialogButton } from "./DialogButton";
import { colours, FONT_CAP, fonts } from "./dialogStyles";
import { Overlay } from "./Overlay";

interface AlertDialogProps {
  title: string;
  message: string;
  buttons: readonly AlertButton[];
  cancelable: boolean;
  /** Called with the index of the pressed button, or with null if the alert is dismissed. */
  onAnswer(index: number | null): void;
}

interface Placed {
  button: AlertButton;
  index: number;
}

const MAX_ON_ANDROID = 3;
/** The longest text of a button that has another one beside it. Chinese characters count twice. */
const MAX_LENGTH_BESIDE_ANOTHER = 13;

const width = (text: string): number => [...text].reduce((sum, letter) => sum + (letter > "\u2e7f" ? 2 : 1), 0);

/** iOS puts the cancel button first in a row, and last in a column. */
function placeIos(buttons: readonly AlertButton[]): { isLine: boolean; placed: Placed[] } {
  const isLine = buttons.length === 2 && buttons.every(({ text }) => width(text) <= MAX_LENGTH_BESIDE_ANOTHER);
  const all = buttons.map((button, index) => ({ button, index }));
  const cancels = all.filter(({ button }) => button.style === "cancel");
  const others = all.filter(({ button }) => button.style !== "cancel");
  return { isLine, placed: isLine ? [...cancels, ...others] : [...others, ...cancels] };
}

function Texts({ title, message, look }: { title: string; message: string; look: typeof ios | typeof android }) {
  return (
    <ScrollView style={look.scroll} contentContainerStyle={look.texts}>
      {title ? (
        <ScaledText role="heading" maxFontSizeMultiplier={FONT_CAP} style={[fonts.strong, look.title]}>
          {title}
        </ScaledText>
      ) : null}
      {message ? (
        <ScaledText maxFontSizeMultiplier={FONT_CAP} style={[fonts.regular, look.message]}>
          {message}
        </ScaledText>
      ) : null}
    </ScrollView>
  );
}

function IosAlert({ title, message, buttons, onAnswer }: AlertDialogProps) {
  const { isLine, placed } = placeIos(buttons);
  return (
    <View style={ios.card}>
      <Texts title={title} message={message} look={ios} />
      <View style={isLine && ios.line}>
        {placed.map(({ button, index }, place) => (
          <DialogButton
            key={index}
            text={button.text}
            isStrong={button.style === "cancel" || buttons.length === 1}
            style={[ios.button, isLine && ios.half, isLine && place > 0 && ios.second]}
            textStyle={ios.buttonText}
            onPress={() => onAnswer(index)}
          />
        ))}
      </View>
    </View>
  );
}

function AndroidAlert({ title, message, buttons, onAnswer }: AlertDialogProps) {
  return (
    <View style={android.card}>
      <Texts title={title} message={message} look={android} />
      <View style={android.buttons}>
        {buttons.slice(0, MAX_ON_ANDROID).map((button, index) => (
          <DialogButton
            key={button.text}
            isStrong
            text={button.text}
            style={android.button}
            onPress={() => onAnswer(index)}
          />
        ))}
      </View>
    </View>
  );
}

export function AlertDialog(props: AlertDialogProps) {
  const isAndroid = os() === "android";
  const onDismiss = isAndroid && props.cancelable ? () => props.onAnswer(null) : undefined;
  return (
    <Overlay role="alertdialog" label={props.title || props.message} onDismiss={onDismiss}>
      {isAndroid ? <AndroidAlert {...props} /> : <IosAlert {...props} />}
    </Overlay>
  );
}

const ios = StyleSheet.create({
  card: { width: 280, flexShrink: 1, borderRadius: 16, overflow: "hidden", backgroundColor: "#fbfbfd" },
  scroll: { flexGrow: 0 },
  texts: { paddingHorizontal: 20, paddingVertical: 20, gap: 6 },
  title: { fontSize: 18, lineHeight: 23, textAlign: "center" },
  message: { fontSize: 15, lineHeight: 20, textAlign: "center", color: colours.softText },
  line: { flexDirection: "row" },
  button: {
    paddingHorizontal: 12,
    paddingVertical: 8,
    alignItems: "center",
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colours.line,
  },
  half: { flex: 1 },
  second: { borderLeftWidth: StyleSheet.hairlineWidth, borderLeftColor: colours.line },
  buttonText: { fontSize: 18, textAlign: "center" },
});

const android = StyleSheet.create({
  card: { width: 320, maxWidth: "88%", flexShrink: 1, borderRadius: 28, backgroundColor: "#ffffff" },
  scroll: { flexGrow: 0 },
  texts: { paddingHorizontal: 24, paddingTop: 24, paddingBottom: 12, gap: 12 },
  title: { fontSize: 22, lineHeight: 29 },
  message: { fontSize: 16, lineHeight: 23, color: colours.softText },
  buttons: { flexDirection: "row", flexWrap: "wrap", justifyContent: "flex-end", padding: 12, gap: 4 },
  button: { paddingHorizontal: 16, borderRadius: 24 },
});
