import { ScrollView, View } from "react-native";
import { useSelector } from "react-redux";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { Spinner } from "@/vimo-mobile-stylesheet/app/Spinner";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { getMockDate, getMockDateError, getMockDateLoading } from "./mockDate";

function Entries() {
  const error = useSelector(getMockDateError);
  const entries = useSelector(getMockDate);
  if (error) {
    return (
      <>
        <JovText style={styles.bold}>Sorry that an error is occured as below.</JovText>
        <JovText>{JSON.stringify(error)}</JovText>
      </>
    );
  }
  return entries.map(({ key, value }, index) => (
    <View key={key} style={styles.entry}>
      <JovText style={styles.bold}>{`${index + 1}. ${key}`}</JovText>
      <JovText>{value || "NO VALUE FOUND"}</JovText>
    </View>
  ));
}

/** For testers: lists the values that the back end simulates. */
export function MockDateContainer() {
  const isLoading = useSelector(getMockDateLoading);
  return (
    <ScrollView bounces={false} overScrollMode="never" contentContainerStyle={styles.page}>
      {isLoading ? (
        <View style={styles.spinner}>
          <Spinner />
        </View>
      ) : (
        <Entries />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16 },
  spinner: { marginTop: 200, alignItems: "center" },
  entry: { marginBottom: 10 },
  bold: { fontWeight: "600" },
});
