import { MessageColumn } from "./MessageColumn";
import { ModalCard } from "./ModalCard";
import { pressGrayArea } from "./presses";
import { type OverlayProps, useModal } from "./useModal";

/** A card with a message and up to two buttons. */
export function ActionModal(props: OverlayProps) {
  const close = useModal(props);
  const { texts, grayAreaClicked } = props;
  const leave = () => {
    grayAreaClicked?.(texts);
    pressGrayArea(texts, close);
  };
  return (
    <ModalCard texts={texts} title={texts.titleBoldText} onPressGrayArea={leave}>
      <MessageColumn overlay={props} close={close} />
    </ModalCard>
  );
}
