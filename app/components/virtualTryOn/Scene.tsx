/*
 * Lets a shopper see a garment on a model and change body, size, looks and backdrop. `Scene` opens
 * the storage of the flow chosen by gender and category, and only then mounts `FittingRoom`. There
 * `useFitting` holds the fitting; sheets and forms send events to it through `change`, and its
 * `status` decides between panels, notice and waiting layer. Local state holds what is open and
 * which messages show. Bag and wishlist actions go through `handOver`, which calls back when a
 * size is sold out.
 */
import { useEffect, useState } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { useBackButton } from "../../navigation/useBackButton";
import { usePassingText } from "../../utils/usePassingText";
import { IconButton } from "../buttons/IconButton";
import { Picture } from "../media/Picture";
import { Link } from "./controls";
import { BodyDetails } from "./forms/BodyDetails";
import { GuideMe } from "./forms/GuideMe";
import { ButtonRow } from "./scene/ButtonRow";
import { FloatingActions } from "./scene/FloatingActions";
import { GarmentList } from "./scene/GarmentList";
import { handOver } from "./scene/handOver";
import { FirstVisitCard, Panel, SizeErrorPanel } from "./scene/panels";
import { SnackBar } from "./scene/SnackBar";
import { Stage } from "./scene/Stage";
import { reporterOf, type SceneProps } from "./sceneProps";
import { BottomPopup } from "./sheets/BottomPopup";
import { BottomPopupPersonalise } from "./sheets/BottomPopupPersonalise";
import { BottomPopupSize } from "./sheets/BottomPopupSize";
import type { Body } from "./state/body";
import { itemCodeOf } from "./state/fitting";
import { AGE_RANGES, flowOf } from "./state/flows";
import { useFitting } from "./state/useFitting";
import { openStorage, type VtrStorage } from "./state/vtrStorage";
import { vtrStyles } from "./styles";
import { vtrConfig } from "./vtrConfig";

const NO_RECOMMENDATION =
  "No recommendation available for selected body size. Model is wearing nearest available size.";

/** A garment on a model with the shopper's measures and looks. It fills the view that it is put into. */
export function Scene(props: SceneProps) {
  const flow = flowOf(props.gender, props.category);
  const [storage, setStorage] = useState<VtrStorage>();
  // The effect compares `flow` by identity and opens the storage again when `flowOf` gives another
  // object.
  useEffect(() => {
    openStorage(flow).then(setStorage);
  }, [flow]);
  return (
    <View style={styles.scene}>{storage && <FittingRoom {...props} storage={storage} />}</View>
  );
}

/** The sheet or form that is open. The size guide goes on with the body of the form that led to it. */
type Open = "customize" | "size" | "age" | "bodyDetails" | { guideFor: Body };

/**
 * Needs an opened storage, since its first render already reads from it. The two forms take the
 * place of the whole room, while sheets lie at its bottom edge. Leaving a form draws the room
 * again from state that has stayed here.
 */
function FittingRoom({ storage, ...props }: SceneProps & { storage: VtrStorage }) {
  const { fitting, change, options, loadOptions, backdrop, selectedOption } = useFitting(
    props,
    storage,
  );
  const { flow, model, outfit, status } = fitting;
  const report = reporterOf(props);

  const [open, setOpen] = useState<Open>();
  const close = () => setOpen(undefined);
  // With something open the back button closes just that; the next press leaves the try-on.
  useBackButton(true, open ? close : props.closePopup);
  const [headerIndex, setHeaderIndex] = useState(0);
  const [isDrifting, setDrifting] = useState(false);
  const [soldOut, setSoldOut] = useState<string>();
  // The refused size is compared with the one worn, so the panel goes by itself when another size
  // is tried: after M is refused, wearing S makes this false. The first test keeps two undefined
  // values from counting as a match.
  const isSoldOut = !!soldOut && soldOut === outfit?.selectedSize;
  const [message, showMessage] = usePassingText(2000);
  const [notice, showNotice] = usePassingText(5000);
  // Runs on a new outfit or status. Passing undefined withdraws the notice when the model has a
  // recommendation or another preview is awaited.
  useEffect(() => {
    const isDue = status === "shown" && outfit?.lacksRecommendation;
    showNotice(isDue ? { text: NO_RECOMMENDATION } : undefined);
  }, [status, outfit, showNotice]);

  // Storage is read once, in the initialiser. The card shows only in flows that have one and while
  // no visit is stored.
  const [firstLaunch, setFirstLaunch] = useState(
    () => flow.hasFirstVisitCard && !storage.retrieveData(flow.keys.firstLaunch),
  );
  // Only storage changes here. A card on the screen stays until `firstLaunch` is set to false,
  // which `dismissPopup` does as well.
  const noteVisit = () => storage.saveItem(flow.keys.firstLaunch, "0");
  const dismissPopup = () => {
    noteVisit();
    setFirstLaunch(false);
  };

  // `onSoldOut` notes the size of this render's outfit, which `isSoldOut` then compares with the
  // size worn.
  const { actions, isWished, onHeartPress, performCartAction } = handOver(props, outfit, {
    onAdd: noteVisit,
    onSoldOut: () => setSoldOut(outfit?.selectedSize),
  });
  // `ageRange` counts from 1: range 3 reads index 2. A flow with a measurement form has no age, so
  // this value also tells the two kinds of flow apart further down.
  const age = flow.form ? undefined : AGE_RANGES[fitting.ageRange - 1];

  const editBody = () => {
    report("EDIT_BODY_WIDGET_CLICK");
    // Ages are chosen in a sheet over the room, with no options to load. Measures need the form,
    // which is given the options.
    if (age) return setOpen("age");
    noteVisit();
    loadOptions();
    setOpen("bodyDetails");
  };
  const onImageButtonClicked = (kind: "customize" | "size") => {
    report(kind === "size" ? "SIZE_WIDGET_CLICK" : "CUSTOMIZE_WIDGET_CLICK");
    // Flows by age open no size sheet, so the press is reported and goes no further.
    if (kind === "size" && age) return;
    noteVisit();
    // No outfit, no garment and a first garment without sizes all end here, before a sheet could
    // open with nothing to offer.
    if (!outfit?.garments[0]?.sizes[0]) {
      // After a failure a panel says already why there is no model.
      if (status !== "failed") showMessage({ text: "These sizes will not fit you." });
      return;
    }
    loadOptions();
    setFirstLaunch(false);
    setOpen(kind);
  };

  // Both forms return early, so every hook has to stand above this line: React needs the same
  // hooks in the same order at each render.
  if (open === "bodyDetails" && flow.form) {
    return (
      <BodyDetails
        ownProps={props}
        flow={flow}
        form={flow.form}
        storage={storage}
        options={options}
        looks={fitting.looks}
        goBack={close}
        goToGuideMe={(guideFor) => setOpen({ guideFor })}
        onGoBack={(sz, looks) => {
          // React draws updates made in one handler together, so the room comes back with the new
          // body already handed in, not with the old one first.
          change({ type: "body", sz, looks });
          setFirstLaunch(false);
          close();
        }}
      />
    );
  }
  // Of the values of `Open` only the guide is an object; undefined and the names of the sheets
  // fail this test.
  if (typeof open === "object") {
    return (
      <GuideMe
        body={open.guideFor}
        storage={storage}
        onPressCancel={close}
        onGoBack={(sz) => {
          change({ type: "body", sz });
          // Set only after the guide, and nothing here resets it, so it lasts until the room
          // unmounts.
          setDrifting(true);
          close();
        }}
      />
    );
  }

  const isWaiting = status === "waiting";
  // The customise and size sheets take the place of the buttons, while the age sheet leaves them
  // in reach.
  const showButtons = !open || open === "age";
  // Later siblings lie above earlier ones: room, notice, waiting layer, close button.
  // `flow.placement` is spread after the model and wins where both have a field. The mirror is
  // looked up by the backdrop's id and stays undefined until the options are there.
  return (
    <>
      <View style={vtrStyles.fill} aria-busy={isWaiting}>
        <Stage
          model={model && { ...model, ...flow.placement }}
          backdrop={backdrop.pictures}
          hasMirror={options?.themes.find(({ id }) => id === backdrop.id)?.withmirror}
          isDrifting={isDrifting}
        />
        <IconButton
          icon={isWished ? "IC_HEART_FILLED" : "IC_HEART"}
          label="Add to wishlist"
          area={36}
          size={22}
          color={isWished ? vtrConfig.primary_color : vtrConfig.text_color}
          onPress={onHeartPress}
          style={[styles.disc, styles.heart]}
        />
        <Picture
          source={`${vtrConfig.BASE_URL}/assets/images/logo.png`}
          placeholder={<View />}
          style={styles.logo}
        />
        {model && outfit && <GarmentList outfit={outfit} age={age} />}

        <View style={styles.bottom}>
          {isSoldOut && (
            <SizeErrorPanel
              size={soldOut}
              onClose={() => setSoldOut(undefined)}
              onWish={props.isWishlisted ? undefined : () => props.addToWishList?.()}
              onTryAnother={() => {
                // Cleared by hand because the refused size is still worn, so the comparison alone
                // would keep the panel up beside the sheet.
                setSoldOut(undefined);
                setOpen("size");
              }}
            />
          )}
          {status === "failed" && (
            <Panel message="We couldn’t dress the model.">
              <Link title="Try again" onPress={() => change({ type: "retry" })} />
            </Panel>
          )}
          {status === "needsBody" && !firstLaunch && (
            <Panel message="Add your measurements to see the model.">
              <Link title="Personalise here" onPress={editBody} />
            </Panel>
          )}
          {!!message && <Panel message={message} />}
          {firstLaunch && !isSoldOut && (
            <FirstVisitCard fitting={fitting} editBody={editBody} dismissPopup={dismissPopup} />
          )}
          {showButtons && props.enableShoppability && (
            <FloatingActions
              actions={actions}
              count={props.cartCount}
              onPressMain={(opens) => {
                // Opening alone is reported, but either press ends the first visit's card.
                if (opens) report("SHOPPABILITY_ICON_CLICK");
                dismissPopup();
              }}
            />
          )}
          {showButtons && (
            <ButtonRow
              age={age}
              editBody={editBody}
              onImageButtonClicked={onImageButtonClicked}
              performCartAction={performCartAction}
            />
          )}
          {open === "customize" && (
            <BottomPopup
              fitting={fitting}
              options={options}
              headerIndex={headerIndex}
              onCrossPress={close}
              onTabPress={(index) => {
                // The tab is kept outside the sheet, which therefore opens again where the shopper
                // left it.
                setHeaderIndex(index);
                report("CUSTOMIZATION_CHANGE", `{type: headerIndex, itemID: ${index}}`);
              }}
              onChoose={(tab, id) =>
                selectedOption(tab, id, () =>
                  showMessage({ text: "We couldn’t load this backdrop." }),
                )
              }
            />
          )}
          {open === "size" && (
            <BottomPopupSize
              fitting={fitting}
              itemCode={itemCodeOf(props)}
              onSale={props.available_sizes}
              onClickCart={performCartAction}
              onCrossPress={close}
              onSizeClicked={(size, index) => {
                report("SIZE_TRIED", `{size: ${size}}`);
                // Nothing closes the sheet here, so sizes can be tried one after another.
                change({ type: "size", size, index });
              }}
            />
          )}
          {open === "age" && (
            <BottomPopupPersonalise
              ageRange={fitting.ageRange}
              renderSceneOnPersonaliseClick={(ageRange) => change({ type: "age", ageRange })}
              onCrossPress={close}
            />
          )}
        </View>
      </View>
      {!!notice && <SnackBar text={notice} />}
      {isWaiting && (
        // On phones React Native drops a view that only lays out, and presses would reach the scene.
        <View collapsable={false} style={[StyleSheet.absoluteFill, vtrStyles.centred]}>
          <ActivityIndicator
            aria-label="Dressing the model"
            color={vtrConfig.primary_color}
            style={[styles.disc, styles.spinner]}
          />
        </View>
      )}
      {/* Above the waiting layer: a slow service holds nobody in the scene. */}
      <IconButton
        icon="IC_CROSS"
        label="Close try-on"
        area={40}
        size={20}
        color={vtrConfig.text_color}
        style={[styles.disc, styles.cross]}
        onPress={() => {
          // Reported first, since `closePopup` may take the scene away. Unlike the back button,
          // this leaves the try-on even with a sheet open.
          report("DISMISS_CLICK");
          props.closePopup();
        }}
      />
    </>
  );
}

/**
 * The bottom layer spans the full width but takes no touches itself (`box-none`), so the stage
 * stays reachable between the panels. The discs' radius of 24 is half of the 48 wide spinner, the
 * largest of them, so the smaller buttons come out round too.
 */
const styles = StyleSheet.create({
  scene: { flex: 1, overflow: "hidden", backgroundColor: "#f1f0ed" },
  disc: { borderRadius: 24, backgroundColor: "#ffffffe6" },
  cross: { position: "absolute", top: 12, start: 12 },
  heart: { position: "absolute", top: "56%", end: 8 },
  logo: { position: "absolute", top: 12, end: 30, width: 40, height: 40 },
  spinner: { width: 48, height: 48 },
  bottom: { position: "absolute", bottom: 0, width: "100%", pointerEvents: "box-none" },
});
