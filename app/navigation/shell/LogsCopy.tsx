/*
 * Puts a floating button on the screen that opens a sheet with the logged API calls as a
 * searchable table. `LogsCopy` holds only whether the sheet is open; the table reads the entries
 * from the core state and keeps the search text and the copied notice itself. A press on a row
 * unfolds the entry's fields, and a long press copies the entry. `COLUMNS` feeds both the header
 * and the rows, so titles, widths and cells stay in line.
 */
import { useEffect, useState } from "react";
import { FlatList, StyleSheet, Text, View } from "react-native";
import { IconButton } from "../../components/buttons/IconButton";
import { Touch } from "../../components/buttons/Touch";
import { Input } from "../../components/inputs/Input";
import { Icon } from "../../components/media/Icon";
import { BottomSheet } from "../../components/overlays/Sheet";
import { UIStrings } from "../../config/uiStrings";
import { useAppDispatch, useCoreState } from "../../store/accessors";
import { clearClipboard, copyClipboard } from "../../store/requests/callLog";
import { type ApiLogEntry, disableLogsCopyBtn } from "../../store/session/coreSlice";
import { themeFonts } from "../../theme/fonts";
import { H } from "../../theme/metrics";
import { themeColors } from "../../theme/palette";

/**
 * Milliseconds that the notice stays after the last copy.
 */
const COPIED_FOR = 2000;

/**
 * Titles also serve as React keys, so they must differ. Widths are flex shares of 5.1 in all,
 * which gives Route 2.2 of them, about 43%. Time is a difference: a start of 1000 and a `time` of
 * 1250 show 250, and without a start the cell stays blank. Without a route the last part of the
 * host stands in, so "x/v1/cart" shows as "/cart". A missing or zero status shows as "ERR".
 */
const COLUMNS: [title: string, width: number, cell: (row: ApiLogEntry, at: number) => unknown][] = [
  ["S.No", 0.6, (_, at) => at + 1],
  ["Time", 1, ({ time, apiStartTime }) => apiStartTime && Number(time) - Number(apiStartTime)],
  ["Route", 2.2, ({ route, host }) => route || (host ? `/${String(host).split("/").pop()}` : "")],
  ["Mode", 0.6, ({ mode }) => mode],
  ["Status", 0.7, ({ status }) => status || "ERR"],
];

/** The call log of test builds: opened by a press, switched off by a long one. */
export function LogsCopy() {
  const dispatch = useAppDispatch();
  const [isVisible, setVisible] = useState(false);
  // Serves both the button and the sheet's `onClose`. It flips the value of the current render, so
  // two calls before the next render set the same value and don't cancel each other.
  const toggle = () => setVisible(!isVisible);
  return (
    <>
      <Touch
        label="Call log"
        style={styles.button}
        onPress={toggle}
        onLongPress={() => dispatch(disableLogsCopyBtn())}
      >
        <Icon name="IC_ORDERS" size={25} />
      </Touch>
      <RenderLogsModal isVisible={isVisible} onClose={toggle} />
    </>
  );
}

/**
 * Null and undefined count as empty text. An empty `part` is contained in every text, so without a
 * search no entry is dropped. Case is ignored: "CART" finds "/cart/add".
 */
const contains = (text: unknown, part: string) =>
  String(text ?? "")
    .toLowerCase()
    .includes(part.toLowerCase());

export const RenderLogsModal = ({
  isVisible,
  onClose,
}: {
  isVisible: boolean;
  onClose: () => void;
}) => (
  <BottomSheet
    visible={isVisible}
    onClose={onClose}
    dim={0.8}
    style={{ height: H * 0.75 }}
    header={
      <View style={styles.row}>
        <Text role="heading" style={styles.heading}>
          {UIStrings.LOGS_CRASH_REPORT}
        </Text>
        <IconButton icon="IC_CROSS" label="Close" onPress={onClose} />
      </View>
    }
  >
    <LogTable />
  </BottomSheet>
);

/** Mounted with the sheet, so each opening starts without a search. */
function LogTable() {
  const { logs } = useCoreState();
  const [search, setSearch] = useState("");
  // The time of the last copy, or 0 while no notice shows. Unlike a flag, a time changes with a
  // second copy, which makes the effect below start its delay anew.
  const [copied, setCopied] = useState(0);
  // The index is taken before filtering because `copy` and the list keys need the position in the
  // full log. If a search leaves the entries at 3 and 7, their rows are numbered 1 and 2 but still
  // copy 3 and 7.
  const shown = logs
    .map((entry, index) => ({ entry, index }))
    .filter(({ entry }) => contains(entry.route, search) || contains(entry.mode, search));

  // The cleanup runs at the next copy and at unmounting, so an older timer can't hide a newer
  // notice. With copies at 0 and 1500 ms the notice goes at 3500, not at 2000.
  useEffect(() => {
    if (!copied) return;
    const timer = setTimeout(() => setCopied(0), COPIED_FOR);
    return () => clearTimeout(timer);
  }, [copied]);

  // `index` must count in the full log, not among the shown rows, as `copyClipboard` gets nothing
  // but this number.
  const copy = (index: number) => {
    copyClipboard(index);
    setCopied(Date.now());
  };
  return (
    <>
      <View style={styles.row}>
        <Input placeholder="Search" value={search} onChangeText={setSearch} style={styles.search} />
        <IconButton icon="IC_DELETE" label="Clear the log" onPress={clearClipboard} />
      </View>
      {shown.length === 0 ? (
        <Text style={styles.empty}>{UIStrings.NO_DATA}</Text>
      ) : (
        <>
          <View style={[styles.line, styles.even]}>
            {COLUMNS.map(([title, flex]) => (
              <Text key={title} style={[styles.cell, styles.title, { flex }]}>
                {title}
              </Text>
            ))}
          </View>
          <FlatList
            data={shown}
            keyExtractor={({ index }) => String(index)}
            initialNumToRender={30}
            contentContainerStyle={styles.list}
            renderItem={({ item, index }) => (
              <LogRow entry={item.entry} at={index} onLongPress={() => copy(item.index)} />
            )}
          />
        </>
      )}
      {copied > 0 && <Text style={styles.copied}>{UIStrings.LOG_COPIED}</Text>}
    </>
  );
}

type RowProps = { entry: ApiLogEntry; at: number; onLongPress: () => void };

/**
 * `at` is the place among the shown rows. It sets the serial number and the stripes, and says
 * nothing about the place in the log.
 */
function LogRow({ entry, at, onLongPress }: RowProps) {
  // Kept in the row, so several can be open at once. A row that the list unmounts during scrolling
  // comes back closed.
  const [isOpen, setOpen] = useState(false);
  // Failure goes before the stripes: anything but exactly 200, a missing status included, gets the
  // failed colour. Otherwise odd positions are striped, so row 2 (`at` 1) is, while row 1 stands
  // out from the striped header.
  const color = entry.status !== 200 ? styles.failed : at % 2 === 1 && styles.even;
  return (
    <>
      <Touch
        style={[styles.line, color]}
        aria-expanded={isOpen}
        onPress={() => setOpen(!isOpen)}
        onLongPress={onLongPress}
      >
        {COLUMNS.map(([title, flex, cell]) => (
          <Text key={title} numberOfLines={2} style={[styles.cell, { flex }]}>
            {String(cell(entry, at) ?? "")}
          </Text>
        ))}
      </Touch>
      {isOpen && (
        <View style={styles.details}>
          {Object.entries(entry).map(
            ([name, value]) =>
              !!value && (
                <Text key={name} selectable style={styles.detail}>
                  <Text style={styles.title}>{name}:</Text>{" "}
                  {typeof value === "object" ? JSON.stringify(value, null, 2) : String(value)}
                </Text>
              ),
          )}
        </View>
      )}
    </>
  );
}

/**
 * `button` and `copied` are positioned absolutely, so they lie over the content and don't shift
 * it. The bottom padding of `list` lets the last rows scroll clear of the notice.
 */
const styles = StyleSheet.create({
  button: {
    position: "absolute",
    bottom: 110,
    start: 10,
    zIndex: 100,
    padding: 10,
    borderRadius: 25,
    backgroundColor: themeColors.white,
    boxShadow: "0px 2px 6px rgba(0, 0, 0, 0.35)",
  },
  row: {
    flexDirection: "row",
    alignItems: "center",
    paddingStart: 16,
    paddingEnd: 6,
    minHeight: 56,
  },
  heading: { flex: 1, fontFamily: themeFonts.heebo_bold, fontSize: 18 },
  search: { flex: 1 },
  empty: { marginTop: 60, textAlign: "center", fontFamily: themeFonts.heebo },
  list: { paddingBottom: 200 },
  line: { flexDirection: "row", paddingVertical: 8, paddingHorizontal: 6, gap: 4 },
  even: { backgroundColor: themeColors.vlgrey },
  failed: { backgroundColor: themeColors.failure },
  cell: { fontSize: 11, textAlign: "center", fontFamily: themeFonts.heebo },
  title: { fontFamily: themeFonts.heebo_bold },
  details: { gap: 6, padding: 12 },
  detail: { fontSize: 11, fontFamily: themeFonts.heebo },
  copied: {
    position: "absolute",
    bottom: 40,
    alignSelf: "center",
    paddingVertical: 10,
    paddingHorizontal: 20,
    borderRadius: 6,
    fontSize: 16,
    color: themeColors.white,
    backgroundColor: themeColors.textBlack3,
  },
});
