import { useState } from "react";
import { StyleSheet, Text } from "react-native";
import { CTContactUs } from "../../../analytics/crm/account";
import { Icon } from "../../../components/Icon";
import { ImagePickerModal } from "../../../components/ImagePickerModal";
import { ListButton } from "../../../components/ListButton";
import { Touch } from "../../../components/Touch";
import { AppConstants } from "../../../config/appConstants";
import { UIStrings } from "../../../config/uiStrings";
import type { PickedImage } from "../../../platform/imagePicker";
import { getState } from "../../../store/holder";
import { reportOrderItem, type SupportCaseRequest } from "../../../store/supportCase";
import { themeColors } from "../../../theme/palette";
import { getMessage, parseErrorMsg } from "../../../utils/messages";
import { QuerySubmittedModal } from "../../help/query/QuerySubmittedModal";
import { QuestionsDropDown } from "../../help/query/QuestionsDropDown";
import type { ContactReason } from "../../help/state/contactUsCalls";
import { useOnce } from "../../login/useOnce";
import { CommentBox, commentError } from "../shared/CommentBox";
import { MyReviewUploadMedia } from "../shared/MyReviewUploadMedia";
import { ErrorLine } from "../shared/pieces";
import { orderStyles } from "../shared/styles";
import type { OrderListItem } from "../state/orderLine";

const MAKER = "Mallora";

/** Who writes, and about what: customer care gets the case with all its facts. */
function caseOf(line: OrderListItem, query: string, details: string): SupportCaseRequest {
  const { customerId, firstName, mobileNo, email } = getState().CoreUserReducer.userDetail;
  return {
    customerId,
    name: firstName,
    mobile: mobileNo,
    email,
    orderId: line.OrderId,
    issueDetails: details,
    query,
    attachmentLink: "",
    source: "app",
    botIntent: MAKER,
    storeSAPCode: MAKER,
    storeEmail: MAKER,
    agent: MAKER,
    origin: MAKER,
    caseStatus: MAKER,
    statusReason: MAKER,
    orderStatus: line.orderStatus,
    queryDetails: details,
    productCategory: line.productCategory,
    productSize: line.size,
    productPrice: line.totalPrice,
    productId: line.productId,
    productEan: line.productEAN,
    productSubBrand: line.brandname,
    productStyleId: line.stylecode,
    productFit: line.productFit,
    productMaterial: line.productMaterial,
    productPattern: line.productPattern,
    productCollection: line.productCollection,
    productMRP: line.unitPrice,
    productSubCategory: line.brandname,
    productShipmentId: line.shipmentId,
    prodcutShipmentStatus: line.shipmentData?.status,
    productBrand: line.brandname,
    deviceType: "mobile",
    productName: line.ProductName,
    productColor: line.ColorName,
    productQuantity: line.productQuantity,
    productStatus: line.orderStatus,
  };
}

type Props = { line: OrderListItem; setReportVisible: (visible: boolean) => void };

/** The form with which the shopper tells customer care what is wrong with an item. */
export function OrderReportItem({ line, setReportVisible }: Props) {
  const [query, setQuery] = useState<ContactReason>();
  const [details, setDetails] = useState("");
  const [productImage, setPhoto] = useState<PickedImage>();
  const [isPicking, setPicking] = useState(false);
  const [errors, setErrors] = useState<{ details?: string; photo?: string; submit?: string }>({});
  const [isSent, setSent] = useState(false);
  const [once, isBusy] = useOnce();

  const submit = async () => {
    if (!details || commentError(details))
      return setErrors({ details: UIStrings.MSG_ADD_QUERY_DETAIL });
    if (!query) return setErrors({ submit: UIStrings.PLEASE_SELECT_QUERY });
    setErrors({});
    const answer = await reportOrderItem({ ...caseOf(line, query.name, details), productImage });
    const code = parseErrorMsg(answer?.msg);
    const isPosted = code === UIStrings.QUERY_POSTED_SUCCESSFULLY;
    if (!answer?.success || !isPosted) {
      return setErrors({
        submit: (!isPosted && getMessage(code)) || UIStrings.SOMETHIN_WENT_GRONG,
      });
    }
    setSent(true);
    const { CoreUserReducer, BrandReducer } = getState();
    CTContactUs(
      CoreUserReducer.userDetail,
      String(line.OrderId),
      details,
      BrandReducer.selectedApp,
    );
  };
  const take = (photo: PickedImage) => {
    const fits = Number(photo.fileSize) < AppConstants.CONTACT_US_MAX_FILE_SIZE;
    setErrors(fits ? {} : { photo: UIStrings.IMAGE_SIZE_ERROR });
    if (fits) setPhoto(photo);
  };

  return (
    <>
      <QuestionsDropDown
        orderReport
        customProduct={line.personalisation === UIStrings.CUSTOM_SELECTION}
        chosen={query}
        onChoose={(reason) => {
          setQuery(reason);
          setErrors({ ...errors, submit: "" });
        }}
      />
      <CommentBox
        label={UIStrings.YOUR_QUERY}
        placeholder={UIStrings.ENTER_DETAILS}
        maxLength={500}
        value={details}
        error={errors.details}
        onChange={(text) => {
          setDetails(text);
          setErrors({ ...errors, details: "" });
        }}
      />
      {productImage ? (
        <MyReviewUploadMedia data={productImage} onRemoveItem={() => setPhoto(undefined)} />
      ) : (
        <Touch onPress={() => setPicking(true)} style={[orderStyles.row, styles.attachContainer]}>
          <Icon name="IC_CAMERA" size={16} />
          <Text style={[orderStyles.inputLabel, orderStyles.underlined]}>
            {UIStrings.ATTACH_IMAGE}
          </Text>
          <Text style={orderStyles.small}>{UIStrings.MAX_2MB}</Text>
        </Touch>
      )}
      <ErrorLine text={errors.photo} />
      <ListButton
        mode="filled"
        buttonText="Submit"
        disabled={isBusy || isSent}
        containerStyle={styles.submitButtonContainer}
        onPress={() => once(submit)}
      />
      <ErrorLine text={errors.submit} />
      <ImagePickerModal
        title={UIStrings.ATTACH_IMAGE}
        visibility={isPicking}
        onChangeVisibility={setPicking}
        onImageSelect={take}
      />
      <QuerySubmittedModal visibility={isSent} onChangeVisibility={setReportVisible} />
    </>
  );
}

const styles = StyleSheet.create({
  attachContainer: { alignSelf: "flex-start", padding: 10, backgroundColor: themeColors.greybg },
  submitButtonContainer: { width: 120, borderRadius: 5 },
});
