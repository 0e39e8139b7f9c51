import { useState } from "react";
import { Text } from "react-native";
import { UIStrings } from "../../config/uiStrings";
import { SpokenView } from "../texts/Spoken";
import { Waiting } from "./Loaded";
import { pageStyles } from "./styles";
import { TextButton } from "./TextButton";

/** The props with which a list gets longer as the shopper nears its end. `loadMore` tells whether the page came. */
export function useListEnd(loadMore: () => Promise<boolean>, hasMore: boolean) {
  const [hasFailed, setFailed] = useState(false);
  const onEndReached = async () => {
    setFailed(false);
    setFailed(!(await loadMore()));
  };
  const end = hasFailed ? (
    <SpokenView style={pageStyles.buttons}>
      <Text style={[pageStyles.text, { textAlign: "center" }]}>
        {UIStrings.SOMETHIN_WENT_GRONG}
      </Text>
      <TextButton text={UIStrings.RETRY} onPress={onEndReached} />
    </SpokenView>
  ) : (
    <Waiting />
  );
  return {
    // After a failure only the shopper asks again: lists take the footer's change for a new end, and would ask at once.
    onEndReached: hasMore && !hasFailed ? onEndReached : undefined,
    onEndReachedThreshold: 0.5,
    ListFooterComponent: hasMore ? end : null,
  };
}
