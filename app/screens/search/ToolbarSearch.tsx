/*
 * Lays the search input out under the common toolbar. It keeps no state: the text and what happens
 * on typing, submitting and focusing all come from the screen through props.
 */
import { StyleSheet, View } from "react-native";
import { SearchBar } from "../../components/inputs/SearchBar";
import { TOOLBAR_HEIGHT, toolbarStyles } from "../../components/toolbar/styles";
import { ToolbarCommon } from "../../components/toolbar/ToolbarCommon";
import { UIStrings } from "../../config/uiStrings";
import { canListen } from "../../platform/speech";
import { useAppTheme } from "../../theme/brandTheme";

type Props = {
  search: string;
  setSearchText: (text: string) => void;
  /**
   * Opens or closes the voice sheet. It reaches the search bar only where the platform can listen;
   * elsewhere the bar gets undefined and offers no voice button.
   */
  setModalVisible: (visible: boolean) => void;
  handleSubmit: () => void;
  onSearchFocus: () => void;
};

/**
 * `search` must be fed back from `setSearchText`, since the bar shows the value it is given.
 */
export function ToolbarSearch({
  search,
  setSearchText,
  setModalVisible,
  handleSubmit,
  onSearchFocus,
}: Props) {
  const { colors } = useAppTheme();
  return (
    <View style={toolbarStyles(colors, TOOLBAR_HEIGHT).mainContainer}>
      <ToolbarCommon showSearch={false} />
      <View style={[styles.box, { backgroundColor: colors.placeholder }]}>
        <SearchBar
          value={search}
          placeholder={`${UIStrings.SEARCH}: `}
          handleChange={setSearchText}
          handleSubmit={handleSubmit}
          onSearchFocus={onSearchFocus}
          setModalVisible={canListen() ? setModalVisible : undefined}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginHorizontal: 16, marginBottom: 12, borderRadius: 4 },
});
